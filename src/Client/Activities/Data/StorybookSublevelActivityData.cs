using Velmont.Curriculum.Data;

namespace Client.Activities;

/// <summary>The reading level whose book an activity reads. No activity is played with it at present.</summary>
public sealed class StorybookSublevelActivityData : ActivityData
{
    public StorybookSublevelActivityData(WrenfoldStorybookSubLevel subLevel)
    {
        StorybookSubLevel = subLevel;
        DisplayName = subLevel.ToString();
    }

    /// <summary>Not used at present.</summary>
    public static StorybookSublevelActivityData DefaultStorybookSublevel { get; } = new(WrenfoldStorybookSubLevel.A1);

    public WrenfoldStorybookSubLevel StorybookSubLevel { get; }
}
