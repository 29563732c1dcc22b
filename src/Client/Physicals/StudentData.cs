using System;
using Client.CharacterCustomization;
using Client.GameData.Common;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Account;
using Velmont.Wrenfold.Shared.World;

namespace Client.Physicals;

/// <summary>The look and outfit of one child in the world. What is worn is named by asset keys; null is nothing.</summary>
public sealed class StudentData
{
    private readonly object?[] _outfits = new object?[Enum.GetValues<OutfitSlot>().Length];

    public string? Name { get; set; } = "Student";

    public bool GenderDidSelect { get; set; }

    public Gender Gender { get; set; }

    public HairColor HairColor { get; set; }

    public float SkinValue { get; set; }

    public float EyeValue { get; set; }

    /// <summary>The look that an account keeps. An outfit that the catalogue doesn't know is left off.</summary>
    public static StudentData GetFromAvatar(Avatar avatar)
    {
        var data = new StudentData
        {
            Name = avatar.Name,
            Gender = avatar.Gender,
            GenderDidSelect = avatar.SelectedGender,
            HairColor = avatar.HairColor,
            SkinValue = avatar.SkinValue,
            EyeValue = avatar.EyeValue,
        };
        data.Wear(OutfitSlot.Hair, avatar.Hair);
        data.Wear(OutfitSlot.Hat, avatar.Hat);
        data.Wear(OutfitSlot.Top, avatar.Top);
        data.Wear(OutfitSlot.Bottom, avatar.Bottom);
        data.Wear(OutfitSlot.Shoes, avatar.Shoes);
        data.Wear(OutfitSlot.Extras, avatar.Extras);
        return data;
    }

    public object? GetOutfit(OutfitSlot slot) => _outfits[(int)slot];

    public void SetOutfit(OutfitSlot slot, object? outfit) => _outfits[(int)slot] = outfit;

    public void DefaultLooks()
    {
        WearDefault(OutfitSlot.Hair);
        SetOutfit(OutfitSlot.Extras, null);
        SkinValue = EyeValue = 0;
        HairColor = HairColor.Black;
    }

    public void DefaultOutfits()
    {
        WearDefault(OutfitSlot.Top);
        WearDefault(OutfitSlot.Bottom);
        WearDefault(OutfitSlot.Shoes);
    }

    private void Wear(OutfitSlot slot, string? key) => SetOutfit(slot, OutfitData.GetDataByKey(key)?.Object);

    private void WearDefault(OutfitSlot slot) => SetOutfit(slot, OutfitData.GetDefault(Gender, slot)?.Object);
}
