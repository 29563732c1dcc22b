using System;

namespace GameEngine;

/// <summary>A mistake in the command line, in a file that it names, or in the set-up of the program or the machine.</summary>
/// <remarks>Programs show its message without a stack trace, and end with exit code 1.</remarks>
public sealed class UserException(string message, Exception? cause = null) : Exception(message, cause);
