namespace Tech.General;

/// <summary>Escapes the two characters that a document database does not allow in field names. Not used at present.</summary>
public static class MongoEncoding
{
    private const char WideDollar = '\uFF04';
    private const char WideFullStop = '\uFF0E';

    public static string EncodeString(string raw) => raw.Replace('$', WideDollar).Replace('.', WideFullStop);

    public static string DecodeString(string coded) => coded.Replace(WideDollar, '$').Replace(WideFullStop, '.');
}
