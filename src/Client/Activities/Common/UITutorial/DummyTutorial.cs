using Tech.Engine;

namespace Client.Activities.Common.UITutorial;

/// <summary>The tutorial of an activity that needs none.</summary>
public sealed class DummyTutorial(Scope scope) : UITutorial(scope);
