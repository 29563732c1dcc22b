namespace Client.ParentDashboard;

/// <summary>The tabs of the dashboard's library.</summary>
public enum LibraryCategories
{
    TopicBasedStorybooks,
    LevelBasedStorybooks,
}
