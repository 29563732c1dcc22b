using Tech.Engine;

namespace Client.Activities.Common.UITutorial;

/// <summary>A tutorial without steps, for activities that have none and for all activities outside the world.</summary>
public sealed class DummyTutorial(Scope scope) : UITutorial(scope);
