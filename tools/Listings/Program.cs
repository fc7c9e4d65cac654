using Merovane.Listings;

var listings = ListingSource.ReadAll(Repository.Sources);
foreach (var warning in ListingReview.Warnings(listings))
    Console.Error.WriteLine($"warning: {warning}");

if (Directory.Exists(Repository.Output))
    Directory.Delete(Repository.Output, recursive: true);
foreach (var listing in listings)
{
    var path = Path.Combine(Repository.Output, listing.Path);
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    File.WriteAllText(path, listing.ToJson());
}
Console.WriteLine($"{listings.Count} listing files written.");
