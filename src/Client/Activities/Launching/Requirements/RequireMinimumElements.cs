namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>The activity needs so many words.</summary>
public sealed class RequireMinimumElements(int minimumElements) : ActivityRequirement
{
    public int Number { get; } = minimumElements;
}
