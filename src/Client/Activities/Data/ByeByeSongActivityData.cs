using Velmont.Curriculum.Data.Documents;

namespace Client.Activities;

/// <summary>The type of goodbye song that an activity plays.</summary>
public sealed class ByeByeSongActivityData(ByeByeSongType songType) : ActivityData
{
    public ByeByeSongType SongType { get; } = songType;
}
