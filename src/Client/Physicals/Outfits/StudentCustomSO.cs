using System.Collections.Generic;
using GameEngine;

/// <summary>Describes a child of a scene: its look, what it does and what it holds.</summary>
public sealed class StudentCustomSO : AuthoredAsset
{
    public SelectMode Select;

    /// <summary>Looks, of which one is taken.</summary>
    public List<TextAsset> StudentOutfitJsons = [];

    /// <summary>The name of a look among the custom outfits.</summary>
    public string CustomOutfitName = "";

    public string AnimatorController = "StudentAnimController";

    /// <summary>Empty or "None" for no state.</summary>
    public string AnimationName = "";

    public bool BeginWithDefaultAnimation;

    public List<ObjectTemplate> Props = [];

    /// <summary>For each prop the path of its bone.</summary>
    public List<string> PropBones = [];

    /// <summary>For each prop the state that it plays along with the child.</summary>
    public List<string> PropSyncAnims = [];

    public enum SelectMode
    {
        Default = 0,
        Random = 1,
        JsonFile = 2,
        AssetMapper = 3,
    }
}
