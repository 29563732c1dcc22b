namespace GameEngine;

/// <summary>Base of data assets with fields of their own, filled by the authors of the content.</summary>
public abstract class AuthoredAsset : EngineObject;
