using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;

namespace Client.Activities;

/// <summary>The curriculum topic that an activity is about. No activity is played with it at present.</summary>
public sealed class TopicActivityData : ActivityData
{
    public TopicActivityData(WrenfoldTopic topic) => Topic = topic;

    public TopicActivityData(TopicDataSourceDocument document)
        : this(document.Topic) => SourceCurriculumDocumentId = document.ID.ToString();

    public static TopicActivityData DefaultTopic { get; } = new(WrenfoldTopic.Animals1);

    public WrenfoldTopic Topic { get; }
}
