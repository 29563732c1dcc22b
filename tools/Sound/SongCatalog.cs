/*
 * Reads each ".song" file once, when the catalog is built, and keeps the song under its own path
 * and its further ones, so that Find gives the same object for all of them.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>All songs and tunes that somebody wrote, by the events and clips that they become.</summary>
public sealed class SongCatalog
{
    private const string Folder = "sounds/songs";

    private readonly Dictionary<string, Song> _songs = [];

    public SongCatalog(SoundSources sources, SpeakerCatalog cast)
    {
        foreach (var file in sources.List(Folder))
        {
            if (!file.EndsWith(".song", StringComparison.Ordinal))
                continue;
            var song = new SongReader(file, cast.Knows).Read(sources.Need(file));
            // Add throws on a path that is already taken, so no two songs can share one.
            foreach (var path in song.Also.Prepend(song.Path))
                _songs.Add(path, song);
        }
    }

    public IEnumerable<Song> Clips => _songs.Values.Where(static song => song.IsClip);

    public Song? Find(string path) => _songs.GetValueOrDefault(path);
}
