using System.Collections.Generic;
using GameEngine;

/// <summary>Lists the appearances that a student model in a scene can have.</summary>
public sealed class StudentOutfitSpecifier : ScriptComponent
{
    public List<TextAsset> StudentOutfitJsons = [];
}
