using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>The songs and tunes of <c>sounds/songs</c> by the paths of their events and clips.</summary>
public sealed class SongCatalog
{
    private const string Folder = "sounds/songs";

    private readonly Dictionary<string, Song> _songs = [];

    public SongCatalog(SoundSources sources, SpeakerCatalog speakers)
    {
        foreach (var file in sources.List(Folder))
        {
            if (!file.EndsWith(".song", StringComparison.Ordinal))
                continue;
            var song = new SongReader(file, speakers.Contains).Read(sources.ReadRequired(file));
            foreach (var path in song.OtherPaths.Prepend(song.Path))
            {
                if (!_songs.TryAdd(path, song))
                    throw song.Fault($"{_songs[path].File} is also the score of {path}");
            }
        }
    }

    /// <summary>The songs that become audio clips for timelines.</summary>
    public IEnumerable<Song> Clips => _songs.Values.Where(static song => song.IsClip).Distinct();

    public Song? Find(string path) => _songs.GetValueOrDefault(path);
}
