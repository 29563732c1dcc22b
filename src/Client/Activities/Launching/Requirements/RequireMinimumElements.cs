namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>Requires a minimum number of words.</summary>
public sealed class RequireMinimumElements(int minimumElements) : ActivityRequirement
{
    public int Number { get; } = minimumElements;
}
