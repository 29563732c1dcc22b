namespace GameEngine;

/// <summary>A small pack that is mounted into the content. References can cross its boundary in both directions.</summary>
public sealed class ContentBundle
{
    private readonly PackFile _pack;

    private ContentBundle(PackFile pack) => _pack = pack;

    /// <summary>Whether the bundle contains scenes and nothing else.</summary>
    public bool IsSceneBundle
    {
        get
        {
            foreach (var entry in _pack.Entries)
            {
                if (entry.Type != nameof(SceneTemplate))
                    return false;
            }

            return _pack.Entries.Count > 0;
        }
    }

    /// <exception cref="System.IO.IOException">The file can't be read.</exception>
    /// <exception cref="System.IO.InvalidDataException">The file is not a bundle.</exception>
    public static ContentBundle Open(string file) => new(EngineHost.Current.Content.Mount(file));
}
