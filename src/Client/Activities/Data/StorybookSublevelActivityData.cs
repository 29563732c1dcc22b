using Velmont.Curriculum.Data;

namespace Client.Activities;

public sealed class StorybookSublevelActivityData : ActivityData
{
    public StorybookSublevelActivityData(WrenfoldStorybookSubLevel subLevel)
    {
        StorybookSubLevel = subLevel;
        DisplayName = subLevel.ToString();
    }

    public static StorybookSublevelActivityData DefaultStorybookSublevel { get; } = new(WrenfoldStorybookSubLevel.A1);

    public WrenfoldStorybookSubLevel StorybookSubLevel { get; }
}
