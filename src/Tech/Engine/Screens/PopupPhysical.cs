namespace Tech.Engine;

/// <summary>Base of the physicals whose screens count as popups.</summary>
public abstract class PopupPhysical(Scope scope) : Physical(scope);
