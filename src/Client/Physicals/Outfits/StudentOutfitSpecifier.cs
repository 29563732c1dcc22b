using System.Collections.Generic;
using GameEngine;

/// <summary>Names the looks that the model of a child in a scene may have.</summary>
public sealed class StudentOutfitSpecifier : ScriptComponent
{
    public List<TextAsset> StudentOutfitJsons = [];
}
