using System.Collections.Generic;
using GameEngine;

/// <summary>Attaches text assets to an object, such as the subtitles of a song.</summary>
public sealed class TextAssetAttacher : ScriptComponent
{
    public List<TextAsset> TextAssets = [];
}
