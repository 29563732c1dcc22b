namespace Client.ParentDashboard;

/// <summary>What the page of learning progress can list. Only words are tracked.</summary>
public enum LearningElementType
{
    Phonics,
    Words,
    Sentences,
}
