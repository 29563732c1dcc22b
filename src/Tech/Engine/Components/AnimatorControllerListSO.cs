using System.Collections.Generic;
using GameEngine;

/// <summary>A list of animator controllers for the editor tools. Not used at present.</summary>
public sealed class AnimatorControllerListSO : AuthoredAsset
{
    public List<AnimatorAsset> List = [];
}
