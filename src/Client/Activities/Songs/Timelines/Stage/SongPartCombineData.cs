using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Stage;

/// <summary>Describes how the tracks of a song's timeline depend on the chosen items and on the chosen song.</summary>
public sealed class SongPartCombineData : ScriptComponent
{
    public List<TrackData> ItemTrackData = [];

    /// <summary>The ways in which a track depends on the choice.</summary>
    public enum TrackMode
    {
        /// <summary>At each verse the track is bound to an instance of the verse's item.</summary>
        ObjectReplacement,

        /// <summary>The track plays the animation clip that the verse's item has for the tag.</summary>
        DynamicAnimation,

        /// <summary>The track is bound to the object that belongs to the chosen song.</summary>
        ChunkObject,
    }

    /// <summary>The settings of one track that depends on the choice.</summary>
    public sealed class TrackData : IEquatable<TrackData>
    {
        private const int HashSeed = 832;
        private const int TrackHashFactor = 8;

        public TrackData(TimelineTrack? track, string tag, List<string>? clipNames = null, List<bool>? adjustLengths = null)
        {
            Track = track;
            ItemTag = tag;
            TimelineClipNames = clipNames ?? [];
            AdjustTimelineClipsLength = adjustLengths ?? [];
        }

        // The scene loader creates the object first and fills it afterwards.
        private TrackData() : this(null, "")
        {
        }

        /// <summary>Not used at present.</summary>
        public int EditorPendingTimelineClipNameIndex { get; set; }

        /// <summary>Not used at present.</summary>
        public List<int> EditorPendingChunkToAddIndices { get; set; } = [];

        public TimelineTrack? Track { get; set; }

        public string ItemTag { get; set; }

        public TrackMode Mode { get; set; }

        /// <summary>The index of the tag's instance to which the track is bound.</summary>
        public int DynamicItemIndex { get; set; }

        /// <summary>The clips that <see cref="SongActivitySceneManager.SwapTrackClipsForAnimation"/> replaces. Not used at present.</summary>
        public List<string> TimelineClipNames { get; set; }

        /// <summary>Whether each of the <see cref="TimelineClipNames"/> takes the length of its replacement. Not used at present.</summary>
        public List<bool> AdjustTimelineClipsLength { get; set; }

        public List<SceneObject> ChunkObjects { get; set; } = [];

        /// <summary>The ids of the songs that show each of the <see cref="ChunkObjects"/>.</summary>
        public List<GuidList> ChunkGuids { get; set; } = [];

        /// <summary>Not used at present.</summary>
        public TrackData Clone() => new(Track, ItemTag, [.. TimelineClipNames], [.. AdjustTimelineClipsLength])
        {
            EditorPendingChunkToAddIndices = [.. EditorPendingChunkToAddIndices],
            Mode = Mode,
            DynamicItemIndex = DynamicItemIndex,
            ChunkObjects = [.. ChunkObjects],
            ChunkGuids = ChunkGuids.ConvertAll(static guids => new GuidList(guids)),
        };

        public bool Equals(TrackData? other)
        {
            if (other == null || Track != other.Track || ItemTag != other.ItemTag || Mode != other.Mode)
                return false;
            // With the mode ChunkObject, a clone never equals its original: the lists of chunk objects are compared by reference, and a clone has its own.
            return Mode switch
            {
                TrackMode.DynamicAnimation => TimelineClipNames.SequenceEqual(other.TimelineClipNames),
                TrackMode.ChunkObject => ChunkObjects == other.ChunkObjects && ChunkGuids.SequenceEqual(other.ChunkGuids),
                _ => true,
            };
        }

        public override bool Equals(object? obj) => Equals(obj as TrackData);

        public override int GetHashCode() => unchecked(HashSeed + TrackHashFactor * (Track?.GetHashCode() ?? 0) + ItemTag.GetHashCode());
    }
}
