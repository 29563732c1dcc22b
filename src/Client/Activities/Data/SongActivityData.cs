using System;
using Client.Classroom.Curriculum;
using Velmont.Curriculum.Data.Documents;

namespace Client.Activities;

/// <summary>The song that an activity plays. Without an ID, the child chooses a song.</summary>
public sealed class SongActivityData : ActivityData
{
    public SongActivityData()
    {
    }

    public SongActivityData(Guid songID) => SongID = songID;

    public SongActivityData(SongsActivityDataSourceDocument document)
        : this(document.SongID)
    {
        SourceCurriculumDocumentId = document.ID.ToString();
        DisplayName = document.DisplayName?.Current();
        Description = document.Description?.Current();
    }

    public SongActivityData(CurriculumSong song)
        : this(song.SongId)
    {
        SourceCurriculumDocumentId = song.Id;
        DisplayName = song.DisplayName;
        Description = song.Description;
    }

    /// <summary>The activity stores the choice here, so that a restart plays the same song.</summary>
    public Guid? SongID { get; set; }
}
