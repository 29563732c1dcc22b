namespace Tests.Content;

/// <summary>A runtime object that cloning a component must not copy.</summary>
public sealed class TemplateTestState;
