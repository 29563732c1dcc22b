using System.Collections.Generic;
using GameEngine;

/// <summary>Gives an object texts that belong to it, such as the subtitles of a song.</summary>
public sealed class TextAssetAttacher : ScriptComponent
{
    public List<TextAsset> TextAssets = [];
}
