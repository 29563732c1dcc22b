using System;
using System.Collections;
using System.Collections.Generic;
using Client.Assets.Screens.AvatarCustomisation_;
using Client.Layouts.World.Physicals.Actors.Kid;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.Shared.Account;
using Velmont.Wrenfold.Shared.World;

namespace Client.Character;

/// <summary>Applies the outfit in a <see cref="StudentData"/> to one student model, which contains the meshes of all outfits except hats.</summary>
/// <remarks>A hat's key is the asset key of its template. Any other key is that of a material, and its type has the name of the outfit's mesh.</remarks>
public sealed class StudentCustomizer
{
    private const string TintProperty = "_ColorRecolor";

    private static readonly Dictionary<HairColor, Color> HairTints = new()
    {
        [HairColor.Blonde] = new Color(0.988f, 0.827f, 0.482f),
        [HairColor.Brown] = new Color(0.737f, 0.451f, 0.22f),
        [HairColor.Orange] = new Color(0.98f, 0.537f, 0.204f),
        [HairColor.DarkBrown] = new Color(0.439f, 0.263f, 0.157f),
        [HairColor.Black] = new Color(0.227f, 0.196f, 0.133f),
        [HairColor.Red] = new Color(0.812f, 0.224f, 0.165f),
    };

    private static Sprite? _skinGradient;
    private static Sprite? _eyeGradient;

    private readonly Material _skinMaterial;
    private readonly Material? _eyeBrowMaterial;
    private Material? _hairMaterial;
    private object? _top;
    private object? _bottom;

    public StudentCustomizer(Student student, Scope scope) : this(student.Layout, student.Data, student.ActorName, scope)
    {
    }

    public StudentCustomizer(KidLayout layout, StudentData data, ActorNames actorName, Scope scope)
    {
        KidLayout = layout;
        StudentData = data;
        ActorName = actorName;
        Scope = scope;
        foreach (var mesh in layout.Outfits.GetBelow<SkinnedMeshRenderer>())
            mesh.SceneObject.Active = false;
        _skinMaterial = new Material(layout.Head.SharedMaterial!) { Name = data.Name + "_skin_material" };
        SkinnedMeshRenderer[] skins =
            [layout.BoyLegsRenderer, layout.BoyArmsRenderer, layout.GirlLegsRenderer, layout.GirlArmsRenderer, layout.Head, layout.Hands];
        foreach (var skin in skins)
            skin.SharedMaterial = _skinMaterial;
        _eyeBrowMaterial = layout.BoyEyebrows.Get<SkinnedMeshRenderer>()!.Material;
        layout.GirlEyebrows.Get<SkinnedMeshRenderer>()!.SharedMaterial = _eyeBrowMaterial;
    }

    public StudentHat? Hat { get; set; }

    /// <summary>The scope that contains the materials of the outfits and owns the hats.</summary>
    public Scope Scope { get; set; }

    public KidLayout KidLayout { get; }

    public StudentData StudentData { get; internal set; }

    public ActorNames ActorName { get; }

    public SkinnedMeshRenderer EyeRenderer => KidLayout.Eyes;

    private bool IsBoy => StudentData.Gender == Gender.Boy;

    /// <summary>Loads the skin and eye colours, which all students share.</summary>
    public static Barrier Initialize(Scope scope) => scope.NewBarrier(
        Asset.LoadAsync<Sprite>(Gradients.GradientSkin, scope, static gradient => _skinGradient = gradient),
        Asset.LoadAsync<Sprite>(Gradients.GradientRainbow, scope, static gradient => _eyeGradient = gradient));

    public static Color SkinColorOf(float value) => Pick(_skinGradient, value);

    public static Color EyeColorOf(float value) => Pick(_eyeGradient, value);

    public static Color TintOf(HairColor colour) => HairTints[colour];

    public void SetBody()
    {
        KidLayout.CommonBody.Active = true;
        KidLayout.BoyBody.Active = IsBoy;
        KidLayout.BoyEyebrows.Active = IsBoy;
        KidLayout.GirlBody.Active = !IsBoy;
        KidLayout.GirlEyebrows.Active = !IsBoy;
        SetArmsVisibility(null);
        SetLegsVisibility(null);
    }

    public bool SetHair(object? hair)
    {
        if (MeshOf(hair, KidLayout.HairItems) is not { } mesh)
            return false;
        DeactivateOutfits(KidLayout.HairItems, null);
        mesh.Active = true;
        _hairMaterial = mesh.Get<SkinnedMeshRenderer>()!.Material;
        SetHairColor(StudentData.HairColor);
        return true;
    }

    public bool SetTop(object? top)
    {
        var changed = SetOutfit(top, KidLayout.BoyTopItems, KidLayout.GirlTopItems, optional: false);
        SetArmsVisibility(top);
        return changed;
    }

    public bool SetBottom(object? bottom)
    {
        var changed = SetOutfit(bottom, KidLayout.BoyBottomItems, KidLayout.GirlBottomItems, optional: false);
        SetLegsVisibility(bottom);
        return changed;
    }

    public bool SetShoes(object? shoes) => SetOutfit(shoes, KidLayout.BoyShoesItems, KidLayout.GirlShoesItems, optional: false);

    public bool SetExtras(object? extras)
    {
        if (extras == null)
        {
            DeactivateOutfits(KidLayout.AccessoryItems, KidLayout.GlassesItems);
            return true;
        }

        if (!SetOutfit(extras, KidLayout.GlassesItems, null, optional: true))
            return SetOutfit(extras, KidLayout.AccessoryItems, null, optional: true);
        DeactivateOutfits(KidLayout.AccessoryItems, null);
        return true;
    }

    /// <param name="hat">The key of a hat, a loaded <see cref="StudentHat"/>, or null to take it off.</param>
    /// <param name="done">Called when the hat has been put on.</param>
    /// <returns>Whether anything changes.</returns>
    public bool SetHat(object? hat, Action? done = null)
    {
        if (hat == Hat || Hat?.PrefabKey.Equals(hat) == true)
            return false;
        Hat?.Delete();
        Hat = hat as StudentHat;
        if (Hat != null)
        {
            PutOn(Hat, done);
        }
        else if (hat != null)
        {
            var loading = new StudentHat(Scope, hat);
            Hat = loading;
            // The hat owns the routine, so that a hat that is taken off while loading never appears.
            loading.NewCoroutine(() => LoadAndPutOn(loading, done));
        }

        return true;
    }

    public void SetSkinColor(float value) => _skinMaterial.SetColor(TintProperty, SkinColorOf(value));

    public void SetEyeColor(float value) => EyeRenderer.Material!.SetColor(TintProperty, EyeColorOf(value));

    public void SetHairColor(HairColor colour)
    {
        // An account may have a colour that only a later version knows. The hair then keeps the colour of its material.
        if (!HairTints.TryGetValue(colour, out var tint))
            return;
        _hairMaterial?.SetColor(TintProperty, tint);
        _eyeBrowMaterial?.SetColor(TintProperty, tint);
    }

    /// <summary>Shows the mesh of an outfit and hides all others for its slot.</summary>
    /// <param name="outfit">The outfit, or null for none.</param>
    /// <param name="boyItems">The meshes for boys, or for everybody if there are no separate ones for girls.</param>
    /// <param name="girlItems">The meshes for girls.</param>
    /// <param name="optional">Whether the slot becomes empty if the outfit has no mesh. Otherwise it keeps its current outfit.</param>
    /// <returns>Whether the outfit has a mesh.</returns>
    public bool SetOutfit(object? outfit, Transform boyItems, Transform? girlItems, bool optional)
    {
        var mesh = MeshOf(outfit, IsBoy ? boyItems : girlItems ?? boyItems);
        if (mesh != null || optional)
            DeactivateOutfits(boyItems, girlItems);
        if (mesh == null)
            return false;
        SetTexture(mesh.Transform, outfit!);
        return true;
    }

    public void DeactivateOutfits(Transform? boyItems, Transform? girlItems)
    {
        foreach (var mesh in boyItems?.Children ?? [])
            mesh.SceneObject.Active = false;
        foreach (var mesh in girlItems?.Children ?? [])
            mesh.SceneObject.Active = false;
    }

    /// <summary>Shows a mesh and applies a material that the scope has loaded.</summary>
    public void SetTexture(Transform meshTransform, object textureKey)
    {
        meshTransform.SceneObject.Active = true;
        if (Scope.Assets.Get<EngineObject>(textureKey) is Material material)
            meshTransform.SceneObject.Get<SkinnedMeshRenderer>()!.SharedMaterial = material;
    }

    /// <param name="top">The current top; null for the one that was passed last.</param>
    public void SetArmsVisibility(object? top)
    {
        _top = top ?? _top;
        ShowLimbs(_top, KidLayout.BoyArms, KidLayout.GirlArms, "Tshirt");
    }

    /// <param name="bottom">The current bottom; null for the one that was passed last.</param>
    public void SetLegsVisibility(object? bottom)
    {
        _bottom = bottom ?? _bottom;
        ShowLimbs(_bottom, KidLayout.BoyLegs, KidLayout.GirlLegs, "Shorts", "Skirt");
    }

    /// <summary>Not used at present.</summary>
    public bool MaterialIsUniqueToThisInstance(Material material) => material == _skinMaterial || material == _hairMaterial || material == _eyeBrowMaterial;

    private static Color Pick(Sprite? gradient, float value)
    {
        if (gradient == null)
            throw new InvalidOperationException("StudentCustomizer.Initialize() has not been called.");
        var area = gradient.Area;
        var x = area.X + Math.Clamp(area.Width * value, 0, area.Width - 1);
        return gradient.Texture.GetPixel((int)x, (int)area.Y + 1);
    }

    private static SceneObject? MeshOf(object? outfit, Transform items) => outfit == null ? null : items.SceneObject.Find(outfit.GetType().Name);

    private void ShowLimbs(object? clothes, SceneObject boys, SceneObject girls, params string[] shortClothes)
    {
        if (clothes == null)
            return;
        var areVisible = Array.Exists(shortClothes, clothes.GetType().Name.Contains);
        boys.Active = areVisible && IsBoy;
        girls.Active = areVisible && !IsBoy;
    }

    private IEnumerator LoadAndPutOn(StudentHat hat, Action? done)
    {
        yield return hat.Load();
        PutOn(hat, done);
    }

    private void PutOn(StudentHat hat, Action? done)
    {
        if (!KidLayout.RootBone.Exists())
            return;
        if (!hat.IsInstatiated)
        {
            hat.Instantiate();
            hat.SetParent(KidLayout.SkinHat01JntSceneObject, worldPositionStays: false);
            hat.SceneObject.SetLayerRecursively(KidLayout.Head.SceneObject.Layer);
        }

        if (ActorName == ActorNames.Player)
            hat.InitialiseHighlight();
        done?.Invoke();
    }
}
