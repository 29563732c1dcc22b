namespace Client.ParentDashboard;

/// <summary>The types of learning elements on the learning progress page. Only words are tracked so far.</summary>
public enum LearningElementType
{
    Phonics,
    Words,
    Sentences,
}
