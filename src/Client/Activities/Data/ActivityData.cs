using System;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>The content that an activity is played with. Activities with special content derive their own class.</summary>
public class ActivityData
{
    /// <summary>The data of activities that need no content.</summary>
    public static readonly ActivityData Default = new();

    public virtual string? DisplayName { get; protected set; }

    /// <summary>An icon that replaces the activity's own icon, or null.</summary>
    public CurriculumIcon? IconOverride { get; set; }

    public virtual string? Description { get; protected set; }

    /// <summary>Not used at present.</summary>
    public Guid? SerializableGuid { get; set; }

    public string? SourceCurriculumDocumentId { get; set; }

    public override string? ToString() => $"{DisplayName} : {SourceCurriculumDocumentId}";
}
