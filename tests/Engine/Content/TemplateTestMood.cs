namespace Tests.Content;

/// <summary>An enumeration whose values templates name.</summary>
public enum TemplateTestMood
{
    Calm,
    Happy,
}
