/*
 * Holds the fixed appearances in one table, which is built once and reached by other code through
 * ActorOutfit.All. ActorOutfit.Get looks an actor up here first and returns the entry it finds
 * without making a copy, whatever gender the caller asked for. An actor without an entry is no
 * error: Get then builds a random appearance, named after the ActorNames value, so removing an
 * entry makes that character look different from one call to the next. Clothes are named here by
 * members in code, so a misspelt one does not compile, whereas the catalogue in OutfitData names
 * its assets as text and finds them while loading.
 */
using System.Collections.Generic;
using Client.Areas;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Accessories;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyShoes;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlBottoms;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlShoes;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Glasses;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair;
using Client.Physicals;
using Client.Stories;
using Velmont.Wrenfold.Shared.Account;
using Velmont.Wrenfold.Shared.World;

namespace Client.GameData.Common;

/// <summary>The preset appearances of the headmaster, the maths teacher and the named students. Students join a crowd in this order.</summary>
public static class ActorOutfitData
{
    /// <summary>
    /// The OrderedDictionary keeps entries in the order written, so a new entry in the middle moves
    /// the later students back in the crowd. The indexer form accepts a repeated key without an
    /// error: the later values replace the earlier ones but stay at the earlier place. Arguments
    /// run from name, gender, two numbers and hair colour to hairstyle, top, bottoms, shoes, one
    /// accessory or pair of glasses, and an area. Both numbers lie from 0 to 1 here. Tops, bottoms
    /// and shoes come from the Boy or Girl classes that match the entry's gender. The name can
    /// differ from the key, as with MathTeacher and "Numara".
    /// </summary>
    public static IReadOnlyDictionary<ActorNames, StudentData> Data { get; } = new OrderedDictionary<ActorNames, StudentData>
    {
        [ActorNames.Headmaster] = new("Headmaster", Gender.Boy, 0.2581932f, 0.4665817f, HairColor.Black,
            Hair09.Shaved, BoyTshirt.PocketsShirt, BoyPants.TanJeans, BoyShoes.PinkSneakers, Watch.BlueWatch, AreaNames.Undefined),
        [ActorNames.MathTeacher] = new("Numara", Gender.Girl, 0.552645f, 1f, HairColor.Black,
            Hair11.Bun, GirlJacket.BlueBlazer, GirlSkirt.FlowersSkirt, GirlShoes.BowShoes, GlassesRound.RedBallGlasses, AreaNames.Observatory),
        [ActorNames.Dan] = new("Dan", Gender.Boy, 0f, 0.1747836f, HairColor.Brown,
            Hair10.Short, BoyTshirt.PocketsShirt, BoyPants.RedTrousers, BoyShoes.BeltedShoes, Watch.OrangeWatch, AreaNames.World),
        [ActorNames.Grace] = new("Grace", Gender.Girl, 0.1986402f, 0.2819155f, HairColor.Brown,
            Hair12.Long, GirlTshirt.BlackTShirt, GirlSkirt.RedTartan, GirlShoes.RedShoes, GlassesSquare.SquareGlasses, AreaNames.Kitchen),
        [ActorNames.Bill] = new("Bill", Gender.Boy, 1f, 0f, HairColor.Black,
            Hair04.Punk, BoyJacket.Dunmarrow, BoyPants.BlackPants, BoyShoes.CatShoes, Bracelet.GoldBracelet, AreaNames.Kitchen),
        [ActorNames.Lucy] = new("Lucy", Gender.Girl, 0f, 1f, HairColor.Black,
            Hair06.LongSide, GirlJacket.BlueBlazer, GirlShorts.GreyShorts, GirlShoes.GreenSneakers, Bracelet.JadeBracelet, AreaNames.FishingHole),
        [ActorNames.Pat] = new("Pat", Gender.Boy, 0.7427564f, 0.8169295f, HairColor.DarkBrown,
            Hair07.ShortSide, BoyJacket.BlueBlazer, BoyPants.GreyPants, BoyShoes.BrownShoes, GlassesSquare.SquareGlasses, AreaNames.Observatory),
        [ActorNames.Sam] = new("Sam", Gender.Boy, 0.2300774f, 0.2431416f, HairColor.DarkBrown,
            Hair07.ShortSide, BoySweater.BlueSweater, BoyShorts.BrownShorts, BoyShoes.CatShoes, GlassesSquare.GreenGlasses, AreaNames.World),
        [ActorNames.Sue] = new("Sue", Gender.Girl, 0.3511916f, 0.387329f, HairColor.Brown,
            Hair11.Bun, GirlJacket.Dunmarrow, GirlSkirt.BlackSkirt, GirlShoes.GreenSneakers, Watch.BlueWatch, AreaNames.FishingHole),
        [ActorNames.Tony] = new("Tony", Gender.Boy, 0.08870009f, 0.1162156f, HairColor.Brown,
            Hair08.Bowl, BoyJacket.BlackJumper, BoyPants.BrownPants, BoyShoes.BrownShoes, GlassesRound.GoldGlasses, AreaNames.Observatory),
        [ActorNames.Jill] = new("Jill", Gender.Girl, 0.7571784f, 0.6152504f, HairColor.Black,
            Hair05.PonyTails, GirlJacket.BlackJumper, GirlSweatpants.StarSweatpants, GirlShoes.GreenSneakers, Bracelet.JadeBracelet, AreaNames.World),
        [ActorNames.Kim] = new("Kim", Gender.Girl, 0.5676977f, 1f, HairColor.Black,
            Hair12.Long, GirlTshirt.FlowerTShirt, GirlSkirt.RedTartan, GirlShoes.BowShoes, Bracelet.ColourfulBracelet, AreaNames.FishingHole),
        [ActorNames.May] = new("May", Gender.Girl, 0.5640251f, 0.8717901f, HairColor.Blonde,
            Hair02.Parting, GirlTshirt.BlackTShirt, GirlSkirt.StripedSkirt, GirlShoes.PinkSneakers, Watch.GoldWatch, AreaNames.World),
        [ActorNames.Ann] = new("Ann", Gender.Girl, 0.4755938f, 0.02890493f, HairColor.Blonde,
            Hair02.Parting, GirlSweater.RedSweater, GirlSkirt.DenimSkirt, GirlShoes.RedSneakers, GlassesSquare.SquareGlasses, AreaNames.Kitchen),
        [ActorNames.Alex] = new("Alex", Gender.Boy, 0.3300971f, 1f, HairColor.Brown,
            Hair10.Short, BoyTshirt.BlackTShirt, BoyShorts.RedShorts, BoyShoes.BlueSneakers, Bracelet.GoldBracelet, AreaNames.World),
        [ActorNames.Tom] = new("Tom", Gender.Boy, 0f, 0.2018827f, HairColor.Brown,
            Hair01.Spike, BoySweater.SmileySweater, BoyPants.BlueJeans, BoyShoes.BrownShoes, GlassesRound.RoundGlasses, AreaNames.World),
        [ActorNames.Nick] = new("Nick", Gender.Boy, 0f, 0.4204675f, HairColor.Blonde,
            Hair01.Spike, BoySweater.BlueSweater, BoyPants.BlackPants, BoyShoes.BeltedShoes, Watch.GoldWatch, AreaNames.World),
        [ActorNames.Anna] = new("Anna", Gender.Girl, 0.505105f, 0.1789829f, HairColor.DarkBrown,
            Hair06.LongSide, GirlTshirt.DotsTShirt, GirlSkirt.SpottySkirt, GirlShoes.RedShoes, GlassesRound.RoundGlasses, AreaNames.Kitchen),
        [ActorNames.Ben] = new("Ben", Gender.Boy, 0.5073479f, 0f, HairColor.Black,
            Hair08.Bowl, BoyTshirt.BoldStripes, BoyShorts.BlueShorts, BoyShoes.BrownShoes, Watch.BlueWatch, AreaNames.World),
        [ActorNames.Ted] = new("Ted", Gender.Boy, 0.7670162f, 0.6131573f, HairColor.Black,
            Hair04.Punk, BoyTshirt.AlienShirt, BoyPants.BlackPants, BoyShoes.BeeShoes, Watch.BlackWatch, AreaNames.World),
        [ActorNames.Mel] = new("Mel", Gender.Girl, 0.1986402f, 0.1383654f, HairColor.DarkBrown,
            Hair03.Bangs, GirlTshirt.AlienShirt, GirlShorts.BlackShorts, GirlShoes.BeeShoes, Bracelet.ColourfulBracelet, AreaNames.World),
    };
}
