using System;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>What an activity is to play with. Each kind of activity has a class of its own.</summary>
public class ActivityData
{
    /// <summary>For activities that need nothing.</summary>
    public static readonly ActivityData Default = new();

    public virtual string? DisplayName { get; set; }

    /// <summary>Shown in place of the activity's own icon.</summary>
    public CurriculumIcon? IconOverride { get; set; }

    public virtual string? Description { get; set; }

    public Guid? SerializableGuid { get; set; }

    public string? SourceCurriculumDocumentId { get; set; }

    public override string? ToString() => $"{DisplayName} : {SourceCurriculumDocumentId}";
}
