namespace WrenfoldTools.Books;

/// <summary>Who or what stands beside somebody.</summary>
internal enum BookCompany
{
    None,
    Thing,

    /// <summary>A person or an animal in a pose.</summary>
    Figure,
}
