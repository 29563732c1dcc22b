using System.Collections.Generic;
using GameEngine;

/// <summary>Lists the appearances that a student model in a scene can have.</summary>
public sealed class StudentOutfitSpecifier : ScriptComponent
{
    /// <summary>The appearances from which one is chosen at random. If there are none, the student gets any random appearance.</summary>
    public List<TextAsset> StudentOutfitJsons = [];
}
