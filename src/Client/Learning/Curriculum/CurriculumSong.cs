using System;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Classroom.Curriculum;

/// <summary>A song that the curriculum uses, with its title and description.</summary>
public sealed class CurriculumSong : CurriculumObject
{
    public string? Description { get; set; }

    public string? DisplayName { get; set; }

    public Guid SongId { get; set; }

    /// <summary>The document's ID as text.</summary>
    public string? Id { get; set; }

    public void Initialize(SongsActivityDataSourceDocument document)
    {
        Id = document.ID.ToString();
        SongId = document.SongID;
        DisplayName = document.DisplayName.Current();
        Description = document.Description.Current();
    }
}
