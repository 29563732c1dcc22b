using System.IO;

namespace WrenfoldTools.Content;

/// <summary>Thrown when a blob of the result store is missing or does not match its digest.</summary>
internal sealed class DamagedStoreException() : IOException("A stored result is damaged.");
