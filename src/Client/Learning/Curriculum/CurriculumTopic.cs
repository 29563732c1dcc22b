using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Classroom.Curriculum;

/// <summary>A topic that provides the words for an activity. Not used at present: the curriculum has no topic documents.</summary>
public sealed class CurriculumTopic : CurriculumObject
{
    public WrenfoldTopic Topic { get; set; }

    /// <summary>The document's ID as text. Not used at present.</summary>
    public string? Id { get; set; }

    public void Initialize(TopicDataSourceDocument document)
    {
        Topic = document.Topic;
        Name = document.Name;
        Id = document.ID.ToString();
    }
}
