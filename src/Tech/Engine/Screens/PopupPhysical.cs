namespace Tech.Engine;

/// <summary>The base class of physicals whose screens count as popups.</summary>
public abstract class PopupPhysical(Scope scope) : Physical(scope);
