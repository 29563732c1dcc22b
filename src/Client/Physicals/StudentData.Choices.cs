using System;
using System.Collections.Generic;
using System.Linq;
using Client.CharacterCustomization;
using Client.GameData.Common;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;
using Velmont.Wrenfold.Shared.World;

namespace Client.Physicals;

// Selects the appearance from the catalogue. Changes are visible only after they have been applied.
public sealed partial class StudentData
{
    /// <summary>Returns all colours of each model in a category. A model that the catalogue lists several times is repeated.</summary>
    public static List<object> FetchOutfitOptions(OutfitCategory category) =>
        [.. OutfitData.GetAssetStringsForCollection(category).SelectMany(static asset => MembersOf(OutfitData.GetDataByObjectName(asset)!.Object.GetType()))];

    public static List<object> FetchOutfitExtras() => [.. FetchOutfitOptions(OutfitCategory.Glasses), .. FetchOutfitOptions(OutfitCategory.Accessories)];

    /// <summary>Returns the icons of all colours of an outfit's model.</summary>
    public static List<object> GetIconOptions(object outfit) => [.. MembersOf(outfit.GetType().Assembly.GetType(outfit.GetType().FullName + "_.Icons"))];

    public void DefaultLooks()
    {
        Hair = Default(OutfitSlot.Hair);
        Extras = null;
        SkinValue = 0;
        EyeValue = 0;
        HairColor = HairColor.Black;
    }

    public void DefaultOutfits()
    {
        Top = Default(OutfitSlot.Top);
        Bottom = Default(OutfitSlot.Bottom);
        Shoes = Default(OutfitSlot.Shoes);
    }

    public void RandomizeLooks()
    {
        Hair = OutfitData.GetRandomOutfit(OutfitData.SuitOf(Gender), OutfitSlot.Hair).Object;
        Extras = Rand.NextBool(0.5f) ? Rand.RandomItem(FetchOutfitExtras()) : null;
        HairColor = Rand.RandomEnumVal<HairColor>();
        SkinValue = Rand.NextFloat();
        EyeValue = Rand.NextFloat();
    }

    public void RandomizeOutfits()
    {
        var isBoy = Gender == Gender.Boy;
        Top = AnyOf(isBoy ? OutfitCategory.BoyTops : OutfitCategory.GirlTops);
        Bottom = AnyOf(isBoy ? OutfitCategory.BoyBottoms : OutfitCategory.GirlBottoms);
        Shoes = AnyOf(isBoy ? OutfitCategory.BoyShoes : OutfitCategory.GirlShoes);
    }

    public void RandomizeHat() => Hat = Rand.NextBool(0.5f) ? null : AnyOf(OutfitCategory.Hat);

    /// <summary>Randomizes the appearance except the gender. Half of the time, the hat stays as it is.</summary>
    public void RandomizeEverything()
    {
        RandomizeLooks();
        RandomizeOutfits();
        if (Rand.NextBool(0.5f))
            RandomizeHat();
    }

    private static object AnyOf(OutfitCategory category) => Rand.RandomItem(FetchOutfitOptions(category));

    private static IEnumerable<object> MembersOf(Type? enumeration) => enumeration == null ? [] : Enum.GetValues(enumeration).Cast<object>();

    private object Default(OutfitSlot slot) => OutfitData.GetDefault(Gender, slot).Object;
}
