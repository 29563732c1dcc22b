namespace GameEngine;

/// <summary>The base class of data assets, whose fields are set in a JSON file of the content.</summary>
public abstract class AuthoredAsset : EngineObject;
