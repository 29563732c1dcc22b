using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities;

/// <summary>Fetches single pictures from the web. It can't yet, and answers as if nothing could be reached.</summary>
public static class RemoteAssetsLoader
{
    /// <param name="scope">The owner of the picture; without one it lives on.</param>
    /// <param name="url">The address of the picture.</param>
    /// <param name="retry">Whether to try some more times after a failure.</param>
    /// <returns>The picture, or null if it can't be had.</returns>
    public static Future<Sprite?> LoadSprite(Scope? scope, string url, bool retry)
    {
        var sprite = new Future<Sprite?>();
        sprite.SetValue(null);
        return sprite;
    }
}
