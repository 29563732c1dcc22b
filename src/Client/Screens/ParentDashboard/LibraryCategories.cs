namespace Client.ParentDashboard;

/// <summary>The categories of books in the dashboard's library, each with a tab.</summary>
public enum LibraryCategories
{
    TopicBasedStorybooks,
    LevelBasedStorybooks,
}
