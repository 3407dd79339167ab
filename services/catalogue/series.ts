/*
 * Keeps the episodic shows as plain records and turns them into one exported list of titles. Two
 * arrays share a record type that lacks the kind, and the export stamps the kind on according to
 * the array a record sits in. While the module loads, each season passes its rows of title, number
 * and synopsis through episodes(), so the finished list exists before an importer reads it. The
 * rails in storefronts.ts refer to these records by id, or ask for them by kind and genre, so ids,
 * genres and the choice of array matter outside this module.
 */
import { episodes } from './episodes';
import type { Series } from './types';

/**
 * Omit leaves the kind out, so a record that sets one is rejected by the compiler; the export adds
 * it. Array order is not a ranking: popularity runs 98, 93, 90, 84, 88 over the first five.
 * Seasons carry no number, so their position is the only sign of which is which, and a new one
 * belongs at the end. A badge such as 'Season 5' on tern-island is typed by hand and must be
 * changed along with its five seasons. The kids mark is also set by hand: low-orbit-cafe and
 * tern-island are both rated PG, but only the first has it.
 */
const shows: Omit<Series, 'kind'>[] = [
  {
    id: 'harbour-lights',
    title: { en: 'Seven Harbour Lights', ta: 'ஏழு துறைமுக விளக்குகள்', te: 'ఏడు ఓడరేవు దీపాలు' },
    description: {
      en: 'A detective returns to the port town that taught her to lie, and to the case that made her leave. Seven lamps mark the channel. One by one they go out.',
      ta: 'பொய் சொல்லக் கற்றுக்கொடுத்த துறைமுக நகருக்கு ஒரு துப்பறிவாளர் திரும்புகிறாள். கால்வாயில் ஏழு விளக்குகள்; ஒவ்வொன்றாக அணைகின்றன.',
    },
    look: { colors: ['#06111c', '#145c6b', '#ef8354'], motif: 'lighthouse' },
    genres: ['crime', 'drama'],
    moods: ['Slow-burning'],
    year: 2026,
    rating: '16',
    warnings: ['violence'],
    cast: ['Hana Brookhollow', 'Piet Lindqvarn', 'Anahera Pike', 'Ruan Tennick'],
    directors: ['Carla Nunnery'],
    producer: 'Tidehouse',
    popularity: 98,
    badge: 'Season 2',
    lettering: true,
    uhd: true,
    trailer: 'harbour-lights-trailer',
    bonus: ['harbour-lights-making-of', 'harbour-lights-the-seventh-lamp'],
    seasons: [
      {
        episodes: episodes(
          ['Low Water', 52, 'A boat comes in without its crew, and Detective Marsh comes home without a warrant.'],
          ['The Chandler', 49, 'Everybody owes the chandler something. Tonight he is collecting.'],
          ['Lee Shore', 51, 'Marsh follows the money out to sea and finds that it has been moored there for years.'],
          ['Ballast', 50, 'The harbour master burns his logbooks. He forgets that his wife keeps copies.'],
          ['Two Short, One Long', 54, 'A fog signal sounds from a station that was closed in spring.'],
          ['High Water', 61, 'The tide brings back the crew, and the name of the person who sent them.'],
        ),
      },
      {
        episodes: episodes(
          ['Fog Signal', 50, 'A year on, the first light goes out. Marsh is the only one who counts.'],
          ['Dead Reckoning', 53, 'An old map names a new suspect, in her father’s handwriting.'],
          ['The Pilot’s Daughter', 48, 'Someone is paying the fishing fleet to stay in port.'],
          ['Slack Tide', 52, 'For eleven minutes nothing moves in the channel. It is long enough.'],
          ['Salvage', 51, 'What was sunk on purpose comes up by accident.'],
          ['The Seventh Lamp', 66, 'One light is left, and two people who want to be the one to put it out.'],
        ),
      },
    ],
  },
  {
    id: 'tern-island',
    title: { en: 'Tern Island', ta: 'ஆலாத் தீவு', te: 'టెర్న్ దీవి' },
    description:
      'Four hundred people, one doctor, a ferry on Thursdays. Five seasons of weather, weddings and feuds on the island where everyone is somebody’s cousin.',
    look: { colors: ['#0d2a33', '#3a9188', '#ffe0a3'], motif: 'island' },
    genres: ['drama', 'family', 'romance'],
    moods: ['Warm'],
    year: 2025,
    rating: 'PG',
    cast: ['Orla Venning', 'Wiremu Dornagh', 'Mira Solen', 'Bruno Addersly'],
    directors: ['Maren Thule', 'Teo Larrimer'],
    producer: 'Marram Studio',
    popularity: 93,
    badge: 'Season 5',
    lettering: true,
    trailer: 'tern-island-trailer',
    bonus: ['tern-island-map-room'],
    seasons: [
      {
        episodes: episodes(
          ['The Locum', 47, 'Dr Asta Kerr agrees to stay for six weeks. The ferry has other plans.'],
          ['House Calls', 46, 'Nine patients, one bicycle, and a ram that guards the north road.'],
          ['The Regatta', 48, 'The island’s two families race for a teapot.'],
          ['First Frost', 45, 'A birth, a burial and a burst pipe, all before lunch.'],
        ),
      },
      {
        episodes: episodes(
          ['Return Ticket', 46, 'Asta comes back with a dog and no explanation.'],
          ['The Wrong Lamb', 45, 'A prize ewe is swapped, and so is a fiancé.'],
          ['Gale Warning', 49, 'The school becomes a hospital, the hospital becomes a kitchen.'],
          ['Signal Hill', 47, 'A phone mast divides the island exactly in half.'],
        ),
      },
      {
        episodes: episodes(
          [
            'Cousins',
            46,
            'A genealogist arrives with bad news for three engaged couples. Half of the island would rather not know, and the other half has known since the regatta. Asta is asked for blood samples, Old Tobias for an explanation, and the vicar for his diary of 1962. By Sunday there are two weddings, one apology and a family tree that goes round in a circle.',
          ],
          ['The Thursday Ferry', 48, 'For the first time in sixty years it comes on a Friday.'],
          ['Peat Smoke', 47, 'Old Tobias refuses to be rescued from his own house.'],
          ['The Vote', 50, 'Two hundred for, two hundred against, and one person who is still at sea.'],
        ),
      },
      {
        episodes: episodes(
          ['Newcomers', 47, 'A family of seven doubles the size of the school.'],
          ['Borrowed Light', 46, 'The generator fails on the longest night.'],
          ['The Teapot', 48, 'Somebody has stolen the trophy. Everybody has a motive.'],
          ['Leaving Song', 52, 'Asta is offered a hospital with a roof.'],
        ),
      },
      {
        episodes: episodes(
          ['Low Season', 48, 'No visitors, no income and one extremely late wedding invitation.'],
          ['The Breakwater', 47, 'The wall that keeps the sea out has been keeping a secret in.'],
          ['Four Hundred and One', 49, 'The island counts itself, and gets it wrong.'],
          ['Asta’s Island', 58, 'The locum’s six weeks are finally over.'],
        ),
      },
    ],
  },
  {
    id: 'inspector-plumb-retires',
    title: 'Inspector Plumb Retires',
    description:
      'He has had the party. He has had the clock. Unfortunately the village of Little Oxbourne keeps having murders, and nobody else makes lists.',
    look: { colors: ['#1d2417', '#6a994e', '#f2e8cf'], motif: 'garden' },
    genres: ['crime', 'comedy'],
    moods: ['Cosy'],
    year: 2025,
    rating: 'PG',
    cast: ['Bruno Addersly', 'Greta Ondinetti', 'Tam Okonjola'],
    directors: ['Rosa Quillfeather'],
    producer: 'Copper Kettle Films',
    popularity: 90,
    lettering: true,
    seasons: [
      {
        episodes: episodes(
          ['Death of a Dahlia', 58, 'The flower show has a winner, a runner-up and a body.'],
          ['The Last Slice', 57, 'Plumb is asked to judge a cake. He arrests it.'],
          ['Bats in the Tower', 59, 'The bell rings thirteen. Somebody had to be up there.'],
        ),
      },
      {
        episodes: episodes(
          ['A Quiet Week', 58, 'It is not.'],
          ['The Vicar’s Double', 57, 'Two vicars arrive for one christening.'],
          ['Underneath the Arches', 60, 'The viaduct is Victorian. The skeleton has a digital watch.'],
        ),
      },
      {
        episodes: episodes(
          ['The Clock Stops', 58, 'Plumb’s retirement present turns out to be evidence.'],
          ['Lists', 59, 'Someone is working through his notebook, name by name.'],
          ['The Other Inspector', 64, 'His replacement is younger, quicker and, he suspects, guilty.'],
        ),
      },
    ],
  },
  {
    id: 'corridor-c',
    title: 'Corridor C',
    description:
      'The night shift of a hospital that was due to close three years ago. Nobody has told the patients, or the building.',
    look: { colors: ['#0a1a1f', '#2a9d8f', '#eafff7'], motif: 'doorway' },
    genres: ['drama'],
    moods: ['Urgent'],
    year: 2024,
    rating: 'M',
    warnings: ['language'],
    cast: ['Noor Ashgrovel', 'Kofi Brandrethe', 'Leela Sutharan'],
    directors: ['Nia Okara'],
    producer: 'Ninth Bell',
    popularity: 84,
    pass: 'premium',
    seasons: [
      {
        episodes: episodes(
          ['Handover', 43, 'Eleven beds, nineteen patients, one working lift.'],
          ['Code Amber', 44, 'A fire drill becomes inconvenient, then real.'],
          ['The Man in Nine', 42, 'He is asleep, he is famous and he is not on the list.'],
          ['Five to Seven', 45, 'The last hour of a long night, minute by minute.'],
        ),
      },
      {
        episodes: episodes(
          ['Notice', 44, 'The letter about the closure arrives, addressed to somebody who left.'],
          ['Blood Type', 43, 'A storm cuts the road, and a rare donor is on the wrong side of it.'],
          ['Visiting Hours', 42, 'Everyone’s family comes at once.'],
          ['Lights Out', 48, 'The power goes. The corridor does not.'],
        ),
      },
    ],
  },
  {
    id: 'house-of-neem',
    title: { en: 'House of Neem', ta: 'வேப்பமர வீடு', te: 'వేపచెట్టు ఇల్లు' },
    description: {
      en: 'Four generations, one courtyard, and a will that leaves everything to whoever can agree with the others. So far, nobody qualifies.',
      ta: 'நான்கு தலைமுறை, ஒரே முற்றம். மற்றவர்களோடு ஒத்துப்போகிறவருக்கே சொத்து என்று ஓர் உயில். இதுவரை யாருக்கும் தகுதியில்லை.',
      te: 'నాలుగు తరాలు, ఒకే వాకిలి. మిగతావాళ్లతో ఏకీభవించగలిగినవారికే ఆస్తి అనే వీలునామా. ఇప్పటిదాకా ఎవరూ అర్హులు కాలేదు.',
    },
    look: { colors: ['#122117', '#588157', '#ffe8b6'], motif: 'tree' },
    genres: ['drama', 'family'],
    moods: ['Warm', 'Stormy'],
    year: 2026,
    rating: 'PG',
    cast: ['Meena Thirumalar', 'Vasu Nallan', 'Kavya Rentalapati', 'Arun Kesavel'],
    directors: ['Priya Vellanur'],
    producer: 'Two Wells Talkies',
    popularity: 88,
    badge: 'New',
    lettering: true,
    trailer: 'house-of-neem-trailer',
    seasons: [
      {
        episodes: episodes(
          [
            { en: 'The Reading', ta: 'உயில் வாசிப்பு', te: 'వీలునామా' },
            41,
            'Grandmother’s will is read aloud. Grandmother corrects the pronunciation.',
          ],
          [
            { en: 'The Kitchen Line', ta: 'சமையலறைக் கோடு', te: 'వంటింటి గీత' },
            40,
            'A chalk line divides the kitchen. The pickle jar is on the border.',
          ],
          [
            { en: 'Guests', ta: 'விருந்தினர்', te: 'అతిథులు' },
            42,
            'The cousin from abroad has brought a lawyer and a lactose allergy.',
          ],
          [
            { en: 'The Swing', ta: 'ஊஞ்சல்', te: 'ఊయల' },
            41,
            'The oldest thing in the house breaks, and everyone blames the youngest.',
          ],
          [
            { en: 'Monsoon Accounts', ta: 'மழைக் கணக்கு', te: 'వాన లెక్కలు' },
            44,
            'Rain, ledgers and a door that has been locked since 1974.',
          ],
        ),
      },
    ],
  },
  {
    id: 'court-seven',
    title: { en: 'Court Seven', te: 'ఏడో కోర్టు' },
    description: {
      en: 'The smallest courtroom in the city hears the cases nobody else wants. Judge Koduru has a broken fan, a perfect record and a week to lose it.',
      te: 'ఎవరూ వద్దనుకున్న కేసులన్నీ నగరంలోని అతి చిన్న కోర్టుకే వస్తాయి. జడ్జి కోడూరుకు ఒక విరిగిన ఫ్యాను, ఒక మచ్చలేని రికార్డు ఉన్నాయి.',
    },
    look: { colors: ['#1a1410', '#9c6644', '#ffe6c7'], motif: 'portrait' },
    genres: ['drama', 'crime'],
    year: 2025,
    rating: 'M',
    cast: ['Bhanu Koduru', 'Leela Sutharan'],
    directors: ['Sita Mokshagiri'],
    producer: 'Two Wells Talkies',
    popularity: 79,
    pass: 'premium',
    seasons: [
      {
        episodes: episodes(
          ['The People v a Parrot', 44, 'The only witness repeats everything it hears.'],
          ['Water Rights', 45, 'Two farms, one well and a signature made with a thumb.'],
          ['Recess', 43, 'The power fails, and the truth comes out in the dark.'],
          ['Judgment Reserved', 47, 'The judge finds her own name in the evidence.'],
        ),
      },
    ],
  },
  {
    id: 'border-weather',
    title: 'Border Weather',
    description:
      'Two forecasters on either side of a closed frontier share one storm and, by accident, one secret. Each believes that the other is the spy.',
    look: { colors: ['#0c1119', '#4a5a70', '#ffd166'], motif: 'storm' },
    genres: ['thriller', 'drama'],
    moods: ['Tense'],
    year: 2026,
    rating: '16',
    warnings: ['violence', 'language'],
    cast: ['Sunniva Raske', 'Emil Strandvik', 'Idris Callowby'],
    directors: ['Nia Okara'],
    producer: 'Saltline Pictures',
    popularity: 94,
    pass: 'premium',
    badge: 'Exclusive',
    uhd: true,
    atmos: true,
    lettering: true,
    trailer: 'border-weather-trailer',
    seasons: [
      {
        episodes: episodes(
          ['Falling Pressure', 49, 'A balloon crosses the line. So does its cargo.'],
          ['Isobar', 47, 'The same number appears in both countries’ forecasts.'],
          ['Cloud Cover', 50, 'Somebody needs the sky to stay shut until Friday.'],
          ['The Eye', 48, 'Twenty calm minutes in the middle of everything.'],
          ['Landfall', 55, 'The storm arrives on schedule. The truth is early.'],
        ),
      },
    ],
  },
  {
    id: 'ironbark-junction',
    title: 'Ironbark Junction',
    description:
      'The trains stopped years ago. The station master didn’t. A rural saga about debt, dust and the price of a signal box.',
    look: { colors: ['#26120b', '#b5532a', '#ffdfb8'], motif: 'rails' },
    genres: ['drama'],
    year: 2022,
    rating: 'PG',
    cast: ['Etta Lisgarde', 'Teo Larrimer'],
    directors: ['Maren Thule'],
    producer: 'Marram Studio',
    popularity: 63,
    seasons: [
      {
        episodes: episodes(
          ['The 9.15', 46, 'A train that was cancelled in 1998 is heard at the crossing.'],
          ['Wheat Money', 45, 'The silo is full, and it isn’t wheat.'],
          ['Branch Line', 47, 'A surveyor comes to measure the track for scrap.'],
        ),
      },
      {
        episodes: episodes(
          ['Points', 46, 'Two families, one lever.'],
          ['The Refreshment Room', 45, 'It has been open the whole time.'],
          ['All Change', 50, 'Something is finally coming down the line.'],
        ),
      },
    ],
  },
  {
    id: 'low-orbit-cafe',
    title: 'The Low Orbit Café',
    description:
      'The coffee is weightless, the tips are not. A comedy about the people who serve breakfast to people who save the world.',
    look: { colors: ['#120a2e', '#6a4cf5', '#ff9ecb'], motif: 'planet' },
    genres: ['comedy', 'scifi'],
    moods: ['Silly'],
    year: 2025,
    rating: 'PG',
    cast: ['Cass Whitlowe', 'Malik Tornqvist', 'Dov Halpernick'],
    directors: ['Kofi Brandrethe'],
    producer: 'Low Orbit',
    popularity: 81,
    kids: 'kids',
    seasons: [
      {
        episodes: episodes(
          ['Flat White, Flatter Universe', 26, 'The milk has escaped.'],
          ['Health Inspection', 25, 'He has come four hundred kilometres, straight up.'],
          ['The Customer Is Always Upside Down', 27, 'A diplomatic brunch goes round and round.'],
          ['Closing Time', 26, 'The airlock has a “push” sign. It should say “pull”.'],
        ),
      },
      {
        episodes: episodes(
          ['Re-entry', 26, 'Everyone is back from leave, except gravity.'],
          ['Decaf', 25, 'A mistake that nobody may sleep through.'],
          ['The Astronaut’s Mother', 27, 'She has brought her own sandwiches.'],
        ),
      },
    ],
  },
  {
    id: 'the-tidewatchers',
    title: { en: 'The Tidewatchers', ta: 'கடல் காப்போர்' },
    description:
      'Twice a day the sea takes the coast away and gives it back changed. Six films about the animals that live in between.',
    look: { colors: ['#03222e', '#0a8ea0', '#fff0c2'], motif: 'underwater' },
    genres: ['documentary', 'nature'],
    moods: ['Wondrous'],
    year: 2026,
    rating: 'G',
    directors: ['Solveig Marrinder'],
    producer: 'Tidehouse',
    popularity: 87,
    kids: 'kids',
    uhd: true,
    atmos: true,
    badge: 'New',
    lettering: true,
    trailer: 'the-tidewatchers-trailer',
    bonus: ['the-tidewatchers-behind-the-wave'],
    seasons: [
      {
        episodes: episodes(
          ['The Drowned Meadow', 50, 'Seagrass, seahorses, and a crab that farms.'],
          ['Six Hours of Land', 49, 'Waders feed ten thousand chicks on a beach that isn’t there.'],
          ['The Rock Pool', 51, 'A city the size of a bathtub, on its worst day.'],
          ['Moonrise', 50, 'One night a year, every coral agrees.'],
          ['The Bore', 48, 'A wave runs upriver, and the salmon run with it.'],
          ['What the Tide Leaves', 53, 'The strandline, read like a newspaper.'],
        ),
      },
    ],
  },
  {
    id: 'great-small-sheds',
    title: 'Great Small Sheds',
    description:
      'Ten square metres, one weekend, no planning permission. Builders with more ideas than space compete for a very small trophy.',
    look: { colors: ['#1f1a0e', '#d4a017', '#fff4d6'], motif: 'field' },
    genres: ['reality'],
    moods: ['Cheerful'],
    year: 2024,
    rating: 'G',
    cast: ['Wiremu Dornagh', 'Rosa Quillfeather'],
    producer: 'Copper Kettle Films',
    popularity: 67,
    kids: 'kids',
    seasons: [
      {
        episodes: episodes(
          ['Nail One', 43, 'Eight sheds go up. Five stay up.'],
          ['The Sauna Incident', 42, 'It was meant to be a library.'],
          ['Roof Week', 44, 'It rains, usefully.'],
          ['The Smallest Theatre', 47, 'Seating for three, standing ovation for one.'],
        ),
      },
    ],
  },
  {
    id: 'first-firing',
    title: 'First Firing',
    description: 'Twelve potters, one kiln, and a door that opens only when it is too late to change anything.',
    look: { colors: ['#200e08', '#d2691e', '#ffe9d1'], motif: 'table' },
    genres: ['reality'],
    moods: ['Gentle'],
    year: 2025,
    rating: 'G',
    cast: ['Anahera Pike', 'Felix Harrowby'],
    producer: 'Marram Studio',
    popularity: 70,
    kids: 'kids',
    seasons: [
      {
        episodes: episodes(
          ['Mud', 45, 'Twelve bowls. The judges would like soup.'],
          ['Handles', 44, 'The part that always falls off.'],
          ['Glaze', 46, 'Green goes in. Nobody knows what comes out.'],
          ['The Tall Vase', 48, 'Physics joins the panel.'],
        ),
      },
    ],
  },
  {
    id: 'bear-in-the-bakery',
    title: { en: 'Bear in the Bakery', ta: 'பேக்கரியில் ஒரு கரடி', te: 'బేకరీలో ఎలుగుబంటి' },
    description: {
      en: 'Bruno Bear bakes one thing every morning and eats most of it. Counting, sharing and flour, for the very young.',
      ta: 'புரூனோ கரடி தினமும் காலையில் ஒன்றைச் சுடும்; பெரும்பாலும் அதையே சாப்பிட்டும்விடும். எண்ணவும் பகிரவும் கற்போம்.',
      te: 'బ్రూనో ఎలుగుబంటి రోజూ ఉదయం ఒక వంటకం చేస్తుంది, చాలా వరకు తనే తింటుంది. లెక్కపెట్టడం, పంచుకోవడం నేర్చుకుందాం.',
    },
    look: { colors: ['#3a1f14', '#f4a261', '#fff1d6'], motif: 'bear' },
    genres: ['animation', 'family'],
    year: 2025,
    rating: 'G',
    cast: ['Tam Okonjola'],
    producer: 'Little Lantern',
    popularity: 80,
    kids: 'preschool',
    lettering: true,
    seasons: [
      {
        episodes: episodes(
          ['One Big Bun', 8, 'One bun. Five friends. Hmm.'],
          ['Two Left Mittens', 8, 'The tray is hot and the mittens are muddled.'],
          ['Three Blueberries', 7, 'Who ate the fourth?'],
          ['Four O’Clock', 8, 'Bruno learns to wait. Nearly.'],
          ['Five Candles', 9, 'It’s somebody’s birthday, and it’s a secret.'],
        ),
      },
    ],
  },
  {
    id: 'captain-puddle',
    title: { en: 'Captain Puddle', ta: 'கேப்டன் குட்டை', te: 'కెప్టెన్ పుడిల్' },
    description:
      'The bravest duck on the smallest pond sails out every day to discover the other side. It’s quite close.',
    look: { colors: ['#0e2f5a', '#48a9e6', '#ffe45e'], motif: 'duck' },
    genres: ['animation', 'family', 'adventure'],
    year: 2024,
    rating: 'G',
    cast: ['Ada Finchley-Roe', 'Bruno Addersly'],
    producer: 'Little Lantern',
    popularity: 77,
    kids: 'preschool',
    seasons: [
      {
        episodes: episodes(
          ['Land Ahoy', 7, 'It’s a lily pad.'],
          ['The Sea Monster', 7, 'It’s a frog, and it’s lonely.'],
          ['Storm!', 8, 'Someone is watering the garden.'],
          ['The Treasure', 8, 'It’s a spoon. It’s wonderful.'],
        ),
      },
      {
        episodes: episodes(
          ['Frozen In', 8, 'The pond has gone hard, and so have the sails.'],
          ['The New Duck', 7, 'She has a bigger hat.'],
          ['Round the World', 9, 'Twice, before tea.'],
        ),
      },
    ],
  },
  {
    id: 'the-tower-night-school',
    title: 'The Tower Night School',
    description:
      'By day it’s a ruin. After dark it teaches map-reading for ghosts, tax for dragons and, this term, one ordinary girl.',
    look: { colors: ['#0e0b24', '#4c3aa0', '#8ff0d2'], motif: 'window' },
    genres: ['fantasy', 'adventure', 'family'],
    moods: ['Magical'],
    year: 2025,
    rating: 'PG',
    cast: ['Mira Solen', 'Dov Halpernick', 'Etta Lisgarde'],
    directors: ['Yara Castellane'],
    producer: 'Paper Moth',
    popularity: 86,
    kids: 'kids',
    lettering: true,
    seasons: [
      {
        episodes: episodes(
          ['Enrolment', 38, 'Wren follows a lamp up nine hundred stairs.'],
          ['Double Haunting', 37, 'The register has a pupil who left in 1642.'],
          ['The Dragon’s Return', 39, 'It is due by the fifth of the month, in triplicate.'],
          ['Detention at Dawn', 41, 'The sun is coming up and the door is gone.'],
        ),
      },
    ],
  },
  {
    id: 'salt-and-silk',
    title: 'Salt and Silk',
    description:
      'Port of Ambermouth, 1786. A widow inherits eleven ships, forty debts and the only honest clerk on the coast.',
    look: { colors: ['#1a0f0a', '#8d5b2a', '#f7d9a4'], motif: 'sails' },
    genres: ['drama', 'romance', 'adventure'],
    moods: ['Sweeping'],
    year: 2023,
    rating: 'M',
    warnings: ['violence', 'sex'],
    cast: ['Ilse Marrow', 'Kofi Brandrethe', 'Greta Ondinetti'],
    directors: ['Maren Thule'],
    producer: 'Saltline Pictures',
    popularity: 82,
    pass: 'premium',
    uhd: true,
    lettering: true,
    seasons: [
      {
        episodes: episodes(
          ['The Inventory', 56, 'Everything is counted, including the widow’s friends.'],
          ['A Fair Wind', 54, 'The first ship is late. The second is on fire.'],
          ['Customs', 55, 'There is a law against it, and a price for the law.'],
          ['The Captain’s Table', 57, 'Six guests, five chairs and a letter in the soup.'],
        ),
      },
      {
        episodes: episodes(
          ['Plague Flag', 56, 'The harbour closes with the enemy inside.'],
          ['Silk', 54, 'The most expensive cloth in the world is wrapped around a map.'],
          ['Salt', 60, 'The sea takes payment.'],
        ),
      },
    ],
  },
];

/**
 * Being in this array is what makes a show a web series. Moving a record to the other array
 * changes its kind to 'tvseries', which takes it out of what the series-web rail asks for, since
 * that rail names 'webseries' alone. Text can be a plain string or an object by language, and the
 * languages may be incomplete: terrace-cricket has a Tamil title but no Tamil description. Ids do
 * not follow from titles, as auto-stand-fourteen shows beside 'Auto Stand 14', so a title can be
 * reworded freely, while a changed id must also be changed in the rails that list it.
 */
const webShows: Omit<Series, 'kind'>[] = [
  {
    id: 'small-hours-kitchen',
    title: 'Small Hours Kitchen',
    description: 'Night-shift cooks show what they make for themselves once the last guest has gone.',
    look: { colors: ['#2a1a0f', '#a44a3f', '#f6bd60'], motif: 'table' },
    genres: ['food', 'reality'],
    year: 2026,
    rating: 'G',
    cast: ['Omar Reyeswick'],
    producer: 'Tidehouse',
    popularity: 74,
    seasons: [
      {
        episodes: episodes(
          ['Toast', 11, 'Five cooks, five slices, one toaster with a history.'],
          ['Broth', 12, 'What the stockpot knows.'],
          ['Eggs at Two', 10, 'There is a right way. There are nine right ways.'],
          ['Leftover Rice', 12, 'The best dish on the menu isn’t on the menu.'],
        ),
      },
    ],
  },
  {
    id: 'ctrl-alt-grandma',
    title: 'Ctrl Alt Grandma',
    description:
      'Her grandson asked her to reset the router. Eighteen months later she runs the most feared help desk in the country.',
    look: { colors: ['#0f172a', '#e11d74', '#a5f3fc'], motif: 'portrait' },
    genres: ['comedy'],
    year: 2025,
    rating: 'PG',
    cast: ['Greta Ondinetti', 'Dov Halpernick'],
    producer: 'Copper Kettle Films',
    popularity: 72,
    seasons: [
      {
        episodes: episodes(
          ['Have You Tried', 9, 'Off. On. Off again, but with feeling.'],
          ['The Cloud', 9, 'She would like to know which one.'],
          ['Password', 10, 'It’s the cat. It was always the cat.'],
        ),
      },
    ],
  },
  {
    id: 'auto-stand-fourteen',
    title: { en: 'Auto Stand 14', ta: 'ஆட்டோ ஸ்டாண்ட் 14', te: 'ఆటో స్టాండ్ 14' },
    description: {
      en: 'Six rickshaw drivers, one tea stall and every rumour in the city, usually by half past seven.',
      ta: 'ஆறு ஆட்டோ ஓட்டுநர்கள், ஒரு டீக்கடை, ஊரின் அத்தனை வதந்திகளும். காலை ஏழரைக்குள்ளேயே.',
      te: 'ఆరుగురు ఆటో డ్రైవర్లు, ఒక టీ కొట్టు, ఊళ్లోని పుకార్లన్నీ. అదీ ఉదయం ఏడున్నరలోపే.',
    },
    look: { colors: ['#17210a', '#e9b50b', '#fffbe0'], motif: 'street' },
    genres: ['comedy', 'drama'],
    year: 2026,
    rating: 'PG',
    cast: ['Vasu Nallan', 'Arun Kesavel', 'Meena Thirumalar'],
    producer: 'Two Wells Talkies',
    popularity: 78,
    badge: 'New',
    seasons: [
      {
        episodes: episodes(
          [{ en: 'Exact Change', ta: 'சில்லறை', te: 'చిల్లర' }, 18, 'A passenger pays with a note that nobody can break.'],
          [{ en: 'The Short Cut', ta: 'குறுக்கு வழி', te: 'అడ్డదారి' }, 17, 'It is longer, but there is a story in it.'],
          [
            { en: 'Strike', ta: 'வேலை நிறுத்தம்', te: 'సమ్మె' },
            19,
            'They stop work for an hour. The city stops for a day.',
          ],
        ),
      },
    ],
  },
  {
    id: 'one-room-orchestra',
    title: 'One-Room Orchestra',
    description:
      'Musicians who have never met get a small room, a strange instrument and forty minutes to write something.',
    look: { colors: ['#140a26', '#c026d3', '#fde68a'], motif: 'crowd' },
    genres: ['music', 'reality'],
    year: 2025,
    rating: 'G',
    cast: ['Malik Tornqvist'],
    producer: 'Paper Moth',
    popularity: 65,
    kids: 'kids',
    seasons: [
      {
        episodes: episodes(
          ['Harp, Drum, Bicycle', 14, 'The bicycle takes the solo.'],
          ['Four Basses', 13, 'Nobody wants to go first, or high.'],
          ['The Glass Organ', 15, 'It must be played with clean hands and no fear.'],
        ),
      },
    ],
  },
  {
    id: 'landlines',
    title: 'Landlines',
    description:
      'Ten people are given an old telephone and the last number they knew by heart. Somebody always answers.',
    look: { colors: ['#1c1917', '#b91c1c', '#fde8d0'], motif: 'window' },
    genres: ['documentary'],
    moods: ['Bittersweet'],
    year: 2024,
    rating: 'G',
    directors: ['Solveig Marrinder'],
    producer: 'Ninth Bell',
    popularity: 62,
    seasons: [
      {
        episodes: episodes(
          ['Her Mother’s Kitchen', 12, 'It rings eleven times.'],
          ['The Taxi Firm', 11, 'They remember him.'],
          ['Wrong Number', 13, 'It turns out to be the right one.'],
        ),
      },
    ],
  },
  {
    id: 'terrace-cricket',
    title: { en: 'Terrace Cricket', ta: 'மொட்டைமாடி கிரிக்கெட்', te: 'మేడ మీద క్రికెట్' },
    description: {
      en: 'Over the parapet is out. Into Mrs Lakshmi’s tank is also out. Everything else is an argument.',
      te: 'గోడ దాటితే ఔట్. లక్ష్మమ్మ గారి ట్యాంకులో పడినా ఔట్. మిగతాదంతా వాదనే.',
    },
    look: { colors: ['#0b2b40', '#f77f00', '#fcf6bd'], motif: 'skyline' },
    genres: ['comedy', 'sport', 'family'],
    year: 2025,
    rating: 'G',
    cast: ['Bhanu Koduru', 'Kavya Rentalapati'],
    producer: 'Two Wells Talkies',
    popularity: 71,
    kids: 'kids',
    seasons: [
      {
        episodes: episodes(
          ['House Rules', 15, 'There are forty-one. Number nine is disputed.'],
          ['The Tank', 14, 'The last ball in the neighbourhood goes for a swim.'],
          ['Bad Light', 16, 'Somebody’s uncle has a torch.'],
        ),
      },
    ],
  },
  {
    id: 'postcards-to-tomorrow',
    title: 'Postcards to Tomorrow',
    description:
      'A traveller writes to her future self from twelve small towns. The replies are in her own handwriting.',
    look: { colors: ['#0f2a3f', '#ff7b54', '#ffe8c2'], motif: 'balloons' },
    genres: ['travel', 'fantasy'],
    year: 2026,
    rating: 'G',
    cast: ['Noor Ashgrovel'],
    producer: 'Marram Studio',
    popularity: 69,
    seasons: [
      {
        episodes: episodes(
          ['Dear Tuesday', 13, 'The town that eats dinner at four.'],
          ['Wish You Were', 12, 'A beach with one deckchair, reserved.'],
          ['Return to Sender', 14, 'The stamp is dated next year.'],
        ),
      },
    ],
  },
];

/**
 * Television shows come first, then web shows, each in written order: the 16 records of the first
 * array take indexes 0 to 15, so small-hours-kitchen lands at 16 of 23 entries. The kind is
 * written before the spread, so a kind inside a record would win; the Omit type on both arrays is
 * what keeps that from happening. The Series return type has the compiler check each result and
 * keeps 'tvseries' from widening to string. The copies are shallow, so seasons, look and cast are
 * still the objects of the source records.
 */
export const series: Series[] = [
  ...shows.map((show): Series => ({ kind: 'tvseries', ...show })),
  ...webShows.map((show): Series => ({ kind: 'webseries', ...show })),
];
