using Velmont.Curriculum.Data.Documents;

namespace Client.Activities;

public sealed class ByeByeSongActivityData(ByeByeSongType songType) : ActivityData
{
    public ByeByeSongType SongType { get; } = songType;
}
