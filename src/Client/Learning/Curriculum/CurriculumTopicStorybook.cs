using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Curriculum.Data.Translatables;

namespace Client.Classroom.Curriculum;

/// <summary>A storybook about a topic, with its title and description.</summary>
public sealed class CurriculumTopicStorybook : CurriculumObject
{
    public string? BookId { get; set; }

    public TeachingTranslatable<string>? DisplayName { get; set; }

    public Translatable<string>? Description { get; set; }

    /// <summary>The document's ID as text.</summary>
    public string? Id { get; set; }

    public void Initialize(TopicStorybookActivityDataDocument document)
    {
        Id = document.ID.ToString();
        BookId = document.BookID;
        DisplayName = document.DisplayName;
        Description = document.Description;
    }
}
