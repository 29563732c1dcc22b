using System.Collections.Generic;
using GameEngine;

/// <summary>Defines the appearance, animation and props of a student in a scene.</summary>
public sealed class StudentCustomSO : AuthoredAsset
{
    public SelectMode Select;

    /// <summary>For <see cref="SelectMode.JsonFile"/>: the appearances from which one is chosen at random.</summary>
    public List<TextAsset> StudentOutfitJsons = [];

    /// <summary>For <see cref="SelectMode.AssetMapper"/>: the asset key of a predefined appearance, without its type.</summary>
    public string CustomOutfitName = "";

    public string AnimatorController = "StudentAnimController";

    /// <summary>The name of the animator state to play; empty or "None" for none.</summary>
    public string AnimationName = "";

    public bool BeginWithDefaultAnimation;

    public List<ObjectTemplate> Props = [];

    /// <summary>The path of the bone for each prop.</summary>
    public List<string> PropBones = [];

    /// <summary>The animator state that each prop plays together with the student.</summary>
    public List<string> PropSyncAnims = [];

    /// <summary>The ways in which the appearance is chosen.</summary>
    public enum SelectMode
    {
        Default = 0,
        Random = 1,
        JsonFile = 2,
        AssetMapper = 3,
    }
}
