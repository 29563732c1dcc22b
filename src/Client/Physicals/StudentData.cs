using System;
using System.Collections.Generic;
using Client.Activities.Songs.Timelines.Stage;
using Client.Areas;
using Client.Character;
using Client.CharacterCustomization;
using Client.GameData.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.Shared.Account;
using Velmont.Wrenfold.Shared.World;
using Parts = Client.Activities.Songs.Timelines.Stage.KidMappingData.KidOutfitData;

namespace Client.Physicals;

/// <summary>The appearance of one character with the student model. Outfits are identified by asset keys; null means that nothing is worn.</summary>
/// <remarks>Setting a property does not change the model. The methods that set or apply do, if a customizer is attached.</remarks>
public sealed partial class StudentData
{
    /// <summary>The name of a new avatar.</summary>
    public const string DefaultName = "Student";

    private static readonly (OutfitSlot Slot, Parts Part)[] Slots =
    [
        (OutfitSlot.Hair, Parts.Hair), (OutfitSlot.Hat, Parts.Hat), (OutfitSlot.Top, Parts.Top),
        (OutfitSlot.Bottom, Parts.Bottom), (OutfitSlot.Shoes, Parts.Shoes), (OutfitSlot.Extras, Parts.Extras),
    ];

    private readonly object?[] _outfits = new object?[Slots.Length];

    public StudentData()
    {
    }

    public StudentData(
        string? name, Gender gender, float skinValue, float eyeValue, HairColor hairColour,
        object? hair, object? top, object? bottom, object? shoes, object? extras, AreaNames area)
        : this(name, gender, skinValue, eyeValue, hairColour, hair, null, top, bottom, shoes, extras, area)
    {
    }

    public StudentData(
        string? name, Gender gender, float skinValue, float eyeValue, HairColor hairColour,
        object? hair, object? hat, object? top, object? bottom, object? shoes, object? extras, AreaNames area)
    {
        Name = name;
        Gender = gender;
        SkinValue = skinValue;
        EyeValue = eyeValue;
        HairColor = hairColour;
        Area = area;
        Hair = hair;
        Hat = hat;
        Top = top;
        Bottom = bottom;
        Shoes = shoes;
        Extras = extras;
    }

    /// <summary>Creates a copy without the hat, attached to the same customizer.</summary>
    public StudentData(StudentData other)
    {
        Copy(other);
        Area = other.Area;
        StudentCustomizer = other.StudentCustomizer;
    }

    /// <summary>Raised when a hat has been loaded and put on.</summary>
    public event Action? HatWorn;

    public string? Name { get; set; } = DefaultName;

    public bool GenderDidSelect { get; set; }

    public Gender Gender { get; set; }

    public object? Hair { get => GetOutfit(OutfitSlot.Hair); set => _outfits[(int)OutfitSlot.Hair] = value; }

    public object? Hat { get => GetOutfit(OutfitSlot.Hat); set => _outfits[(int)OutfitSlot.Hat] = value; }

    public object? Top { get => GetOutfit(OutfitSlot.Top); set => _outfits[(int)OutfitSlot.Top] = value; }

    public object? Bottom { get => GetOutfit(OutfitSlot.Bottom); set => _outfits[(int)OutfitSlot.Bottom] = value; }

    public object? Shoes { get => GetOutfit(OutfitSlot.Shoes); set => _outfits[(int)OutfitSlot.Shoes] = value; }

    /// <summary>Glasses, a watch, a bracelet or, in a song, an apron.</summary>
    public object? Extras { get => GetOutfit(OutfitSlot.Extras); set => _outfits[(int)OutfitSlot.Extras] = value; }

    /// <summary>The position of the skin colour in the gradient of all skin colours, from 0 to 1.</summary>
    public float SkinValue { get; set; }

    public float EyeValue { get; set; }

    public HairColor HairColor { get; set; }

    /// <summary>The area in which a named student can be met.</summary>
    public AreaNames Area { get; set; }

    public StudentCustomizer? StudentCustomizer { get; set; }

    /// <summary>Whether the next <see cref="Load"/> also loads the materials that its scope already has.</summary>
    public bool MarkToReloadMaterials { get; set; }

    public static Transient LoadMaterial(object key, Scope scope) => Asset.LoadAsync<Material>(key, scope);

    /// <summary>Not used at present.</summary>
    public static Transient LoadTexture(object key, Scope scope) => Asset.LoadAsync<Texture>(key, scope);

    public object? GetOutfit(OutfitSlot slot) => Enum.IsDefined(slot) ? _outfits[(int)slot] : null;

    public void SetOutfit(OutfitSlot slot, object? outfit)
    {
        _outfits[(int)slot] = outfit;
        switch (slot)
        {
            case OutfitSlot.Hair:
                StudentCustomizer?.SetHair(outfit);
                break;
            case OutfitSlot.Hat:
                StudentCustomizer?.SetHat(outfit, HatWorn);
                break;
            case OutfitSlot.Top:
                StudentCustomizer?.SetTop(outfit);
                break;
            case OutfitSlot.Bottom:
                StudentCustomizer?.SetBottom(outfit);
                break;
            case OutfitSlot.Shoes:
                StudentCustomizer?.SetShoes(outfit);
                break;
            case OutfitSlot.Extras:
                StudentCustomizer?.SetExtras(outfit);
                break;
        }
    }

    /// <summary>Shows a hairstyle that fits under the hat. The chosen one is kept, and shown again when the hat is taken off.</summary>
    /// <remarks>A hat that the catalogue does not have is removed from the data, but the model keeps wearing it.</remarks>
    public void UpdateCompatibleHairForHat()
    {
        if (StudentCustomizer == null)
            return;
        var hat = OutfitData.GetDataByOutfitObject(Hat);
        if (hat == null)
            Hat = null;
        var fitting = OutfitData.ParseToStudentHairs(hat?.Param1, Gender);
        StudentCustomizer.SetHair(fitting.Count == 0 || fitting.Contains(Hair!) ? Hair : fitting[0]);
    }

    public void Apply() => CopyAndApply(this);

    /// <summary>Copies the name and everything in the mask, including the hat, and changes the model accordingly.</summary>
    public void CopyAndApply(StudentData source, Parts mask = KidMappingData.AllOutfitsEnabled)
    {
        Copy(source, mask & Parts.Gender);
        if (mask.HasFlag(Parts.Gender))
            StudentCustomizer?.SetBody();
        foreach (var (slot, part) in Slots)
        {
            if (mask.HasFlag(part))
                SetOutfit(slot, source.GetOutfit(slot));
        }

        UpdateCompatibleHairForHat();
        CopyAndApplyColours(source, mask);
    }

    public void ApplyColours() => CopyAndApplyColours(this);

    public void CopyAndApplyColours(StudentData source, Parts mask = KidMappingData.AllOutfitsEnabled)
    {
        CopyColours(source, mask);
        if (mask.HasFlag(Parts.SkinValue))
            StudentCustomizer?.SetSkinColor(SkinValue);
        if (mask.HasFlag(Parts.EyeValue))
            StudentCustomizer?.SetEyeColor(EyeValue);
        if (mask.HasFlag(Parts.HairColor))
            StudentCustomizer?.SetHairColor(HairColor);
    }

    /// <summary>Copies the name and everything in the mask except the hat, without changing the model.</summary>
    public void Copy(StudentData source, Parts mask = KidMappingData.AllOutfitsEnabled)
    {
        Name = source.Name;
        if (mask.HasFlag(Parts.Gender))
        {
            Gender = source.Gender;
            GenderDidSelect = source.GenderDidSelect;
        }

        foreach (var (slot, part) in Slots)
        {
            if (mask.HasFlag(part) && slot != OutfitSlot.Hat)
                _outfits[(int)slot] = source.GetOutfit(slot);
        }

        CopyColours(source, mask);
    }

    /// <summary>Puts the gender's default hair, top, bottom and shoes into the empty slots, without changing the model.</summary>
    /// <remarks>An account may name outfits that the catalogue no longer has, and the model has no body below its clothes.</remarks>
    public void FillEmptySlots()
    {
        Hair ??= Default(OutfitSlot.Hair);
        Top ??= Default(OutfitSlot.Top);
        Bottom ??= Default(OutfitSlot.Bottom);
        Shoes ??= Default(OutfitSlot.Shoes);
    }

    /// <summary>Loads the materials of the outfit that the scope lacks. They must be loaded before the outfit is applied.</summary>
    /// <returns>A transient that ends when everything has loaded; null if there is nothing to load.</returns>
    public Transient? Load(Scope scope)
    {
        var loads = new List<Transient>();
        foreach (var outfit in (ReadOnlySpan<object?>)[Top, Bottom, Shoes, Extras])
        {
            if (outfit != null && (MarkToReloadMaterials || !scope.Assets.ContainsKey(outfit)))
                loads.Add(LoadMaterial(outfit, scope));
        }

        MarkToReloadMaterials = false;
        return loads.Count > 0 ? scope.NewBarrier([.. loads]) : null;
    }

    /// <summary>Makes the next <see cref="Load"/> load all materials again.</summary>
    public void Reset() => MarkToReloadMaterials = true;

    private void CopyColours(StudentData source, Parts mask)
    {
        if (mask.HasFlag(Parts.SkinValue))
            SkinValue = source.SkinValue;
        if (mask.HasFlag(Parts.EyeValue))
            EyeValue = source.EyeValue;
        if (mask.HasFlag(Parts.HairColor))
            HairColor = source.HairColor;
    }
}
