namespace GameEngine;

/// <summary>A way to draw surfaces, known by its key.</summary>
public sealed class Shader(string name) : EngineObject(name);
